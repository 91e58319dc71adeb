/** Pictures of the solution and selection pages. */
export * as DecorateImages from './decorate/images';
