export * as CommitRequestImages from './images';
