/** Pictures of the pages on which owners design their home. Some pages get a key of this table as data. */
export * as HomeDesignImages from './images/homeDesign';
