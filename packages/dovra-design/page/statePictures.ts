/*
 * Gathers the bundled pictures that `stateFaces` gives to its states.
 */
import noData from './images/no_data.png';
import noNet from './images/no_net.png';
import serverError from './images/server_error.png';

export const statePictures = { noData, noNet, serverError };
