import { Platform as WebPlatform } from 'react-native-web';
import { system } from '#dev/simulator/phone';

/** Pages run as on the simulated phone; nothing of ours asks for "web". */
export const Platform = {
  ...WebPlatform,
  OS: system,
  Version: system === 'ios' ? '17.5' : 34,
  select: (choices: Record<string, unknown>) =>
    [system, 'native', 'default'].filter(name => name in choices).map(name => choices[name])[0],
} as typeof WebPlatform;
