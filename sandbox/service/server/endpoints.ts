import { bankCard } from '../bankCard';
import { decorationHome } from '../decorationHome';
import type { Endpoints } from '../endpoint';
import { home } from '../feed';
import { house } from '../house';
import { info } from '../info';
import { message } from '../message';
import { user } from '../mine';
import { order } from '../order';
import { promotion } from '../promotion';
import { rights } from '../rights';
import { solution } from '../solution';
import { store } from '../store';
import { tracking } from '../tracking';

/** Every feature's table; a path belongs to one feature. */
export const endpoints: Endpoints = {
  ...bankCard,
  ...decorationHome,
  ...home,
  ...house,
  ...info,
  ...message,
  ...order,
  ...promotion,
  ...rights,
  ...solution,
  ...store,
  ...tracking,
  ...user,
};
