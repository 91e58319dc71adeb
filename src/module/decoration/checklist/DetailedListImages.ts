export * as DetailedListImages from './images';
