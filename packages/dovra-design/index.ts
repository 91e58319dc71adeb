/** The kit as screens see it. What packages and widgets build on is behind 'dovra-design/core'. */
export * from './bus';
export * from './button';
export * from './checkbox';
export * from './core/toolkit';
export * from './list';
export * from './modal';
export * from './navigation';
export * from './page';
export * from './picture';
export * from './resources';
export * from './select';
export * from './toast';
