/** Pictures of the decoration home and of the pages around it. */
export * as DecorationHomeImages from './images/decorationHome';
