export * as DnaLibraryImages from './images';
