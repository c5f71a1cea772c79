import { aroundEach } from 'vitest';
import { failOnFault } from './faults';
import { leaveAsFound } from './freshPage';

aroundEach(failOnFault);
aroundEach(leaveAsFound);
