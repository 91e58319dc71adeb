export * as DnaAtlasImages from './images';
