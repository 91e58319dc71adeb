export * as AfterSalesImages from './AfterSalesImages';
export * as DecorationModuleImages from './DecorationModuleImages';
export * as ResImages from './ResImages';
