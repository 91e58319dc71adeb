import './decorateModel';
import './solutionDetailModel';
import './theGiftsModel';
