import type { Endpoints } from '../endpoint';
import { logistics } from './logistics';
import { payments } from './payments';

export const order: Endpoints = { ...payments, ...logistics };
