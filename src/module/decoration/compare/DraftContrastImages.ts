export * as DraftContrastImages from './images';
