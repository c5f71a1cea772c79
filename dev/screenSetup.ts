/*
 * Wraps each test in two hooks, once the setup modules have loaded.
 */
import './clock';
import { aroundEach } from 'vitest';
import { failOnFault } from './faults';
import { leaveAsFound } from './freshPage';
import './steadyPresses';

aroundEach(failOnFault);
aroundEach(leaveAsFound);
