// Everything that the simulated phone has installed.
import '../../entry/base';
import '../../entry/driver';
import '#dev/gallery';
