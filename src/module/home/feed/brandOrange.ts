/** The colour of the home's header and of what its cards want pressed. */
export const brandOrange = '#FFA940';
