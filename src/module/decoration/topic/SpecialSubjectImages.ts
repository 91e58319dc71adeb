export * as SpecialSubjectImages from './images';
