/** The pictures of the product pages, with those that they share with the editor. */
export * as DecorateImages from './pictures';
