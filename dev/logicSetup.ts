import './clock';
import { aroundEach } from 'vitest';
import { failOnFault } from './faults';

aroundEach(failOnFault);
