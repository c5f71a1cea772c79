// Everything that both apps use belongs to the base bundle; importing it here puts it there.
import 'react-native';
import '#/platform/events';
import '#/platform/navigation';
import '#/platform/router';
import '#/platform/stores';
