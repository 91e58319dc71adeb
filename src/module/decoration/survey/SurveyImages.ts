export * as SurveyImages from './images';
