export * as RecordImages from './images';
