export * as SubmitDesignImages from './images';
