// The wizard's models reach each other through the store, so they are added together: `import '../models'`.
import '../../appModel';
import '../../designCase/atlas/dnaDetailModel';
import './secondStepModel';
import './submitDesignDemandModel';
import './theFirstStepModel';
import './theFourStepModel';
import './theThirdEasyStepModel';
import './thirdComplexStepModel';
