import { type BundleName, bundleNames } from '@kelvra/platform';
import { expect, test } from 'vitest';
import type { RouteTable } from './routeTable';

/** The names by which screens, the host application and links of the service open pages. */
const known: Record<BundleName, string> = {
  decoration: `
    AboutLoanPage AboutPage AboutUsPage ActivityListPage ActivityRulesPage ActivityTemplatePage
    AddBagPage AddBankCardPage AddBankPage AdjustIntroductionPage AdjustStaticPage BigImageBrowsePage
    CameraPicker CardMakePage CaseOrderDetailPage CharityProjectPage CharitySubmitResultPage
    CheckInfoPage CheckPhonePage ChooseExistingPlanPage ChooseSuccess CityPick ColorAnalysisPage
    ColorAnalysisResultPage CombinationSwitchDetail CombinationSwitchList CommentFalePage
    CommentListPage CommentPage CommentSuccessPage CommitSolutionRequestPage CommodityChange
    CompareAdInfoPage ComResultPage CurtainMaterialsPage CurtainMaterialsSelectPage CurtainSkuDetailPage
    CustomAmbryDetailPage CustomAmbryPage CustomCeilingPage CustomGroundBigImagePage
    CustomGroundDesignPage CustomGroundPage CustomGroundWaveLinePage DecorateDesignPage
    DecorateHardSelectionItemPage DecoratePlanGuidePage2 DecorateSelectionPage
    DecorateSoftSelectionItemPage DecorateStyleSubmitSuccessPage DecorationListPage DecorationQuotePage
    DeliveryDetailPage DesignDemandToolPage DesignMainPage DesignVotePage DNACaseList DNACommitPage
    DNAComparePage DNADesignDemandStepOnePage DNADesignPreviewPage DnaDetailImagePage DnaListPage
    DNASingleSpaceDetailPage DnaSubmitDesignDemandPage EContractPage EditApartmentPage EditRequestPage
    EvaluateServePage EvaluateServeSuccessPage EvaluationSuccess GuaranteePolicyPage HardComparePage
    HardListPage HardPlanPage HardProgressPage HardSelectionPackagePage HardSkuDetailPage HomePage
    HousePick HousePropertyPage IncrementListPage InviteRewardPage JoinActivitySuccessPage
    LampMoreSoftSelectPage LargePicBrowsePage LimitInfoPage LoanDetailPage LoanGuidePage LoanHelpPage
    LoanListPage LoanPage LogisticsInfo MainCustomCardPage MarketingActivityDetailPage
    MarketingActivityPage MineRightsPage ModuleIndexPage MoreSoftSelectPage MultiDeliverysPage
    MultiSpaceSummaryPage MyBankPage MyDnaCasePage MyEContractPage MyEvaluation MyInviteRewardPage
    MyOrderRightsPage MyPlanRecordPage MyPromotionOrderPage MyRightsListPage MyWelfarePage
    NewStyleSubmitDetailPage NewWelfarePage NonApartmentPage NoRouterEmptyPage OpenRedPackagePage
    OptDNACaseDetailPage OptDNACaseDetailSkuListPage OptPayOrderPage OptPayResultPage
    OptSpaceCaseDetailPage OrderDetail OrderEvaluationList OrderList OrderProductList PayDetailPage
    PayIndexDetailPage PayRecordPage PerfectApartmentPage PerfectApartmentSuccessPage Photograph
    PlusListPage ProductServicePage ProjectCaseDetailListPage ProjectCaseListPage PublishEvaluation
    QualityEngineeringPage QuestionSurveyPage QuoteDecorationPage RepairInfoPage RepairPage
    RepairRecordPage RepairSubmitSuccessPage RequestListPage RewardDetailsPage RightsActivityPage
    RightsClassifyPage RightsDetailPage RightsPublicityPage RightsRulePage RightsSelectPage ScenePage
    SeeApartmentPage selectedDraftContrastPage SelectFurniPage SelectHardPage ServiceFlowPage
    ServiceListPage ServiceProcessPage SkuOrderDetailPage SoftCustomSelectPage SoftListWebViewPage
    SoftOrderListPage SoftProgressPage SoftSkuDetailPage SolutionDetailPage
    SolutionDetailShowBigImagePage SolutionExcelPage SolutionProgressDetailPage SpaceCollocationPage
    SpaceListPage SpaceMatchListPage SpaceReplacePage SpaceSoftVisualSelectionPage SpecialSubjectPage
    StartWorkConfirmSuccessPage StoreDetailPage StyleSubmitDetailPage StyleSubmitRecordPage
    SubmitApartmentPage SubmitApartmentSuccessPage SubmitDemandGuidePage SubmitDesignDemandProcess
    SubmitDesignSuccessPage SubsidiesSubsidiaryPage SuitDetailPage SupplementaryMaterialPage
    TaocanDnaListPage TechnologicalStandardDetailPage TheFourStepComponent TheSecondStepComponent
    TheThirdComplexStepComponent TheThirdStepComponent UserBroadcastDetailPage UserBroadcastPage
    UserStoryPage ValetWholeProjectOrderPage VirusPage VisualExperiencePage VisualSchemeChoosePage
    VisualSchemeEditPage VisualSelectCasePage VisualSelectPage VisualSelectVirtualPage WebCardMakePage
    WebColorAnalyzeResultPage WebCommitSolutionRequestPage WebEditRequestPage WebMainCustomCardPage
    WebRequestDetailPage WebRequestListPage WebViewPage WelfareListPage WelfareSelectKidsPage
    WholeConfirmPage WholeDetailedListPage WholeListPage WholeProjectOrderPage ZoneMatchPage`,
  home: `
    HomeTab Mall NoRouterEmptyPage`,
  im: `
    ChatRoom VideoPlay FileBrowse NoRouterEmptyPage`,
  life: `
    NewHomeSun NewHomeSunRowDetail SubjectDetailPage Home NewHomeSunDetail PublishHome
    PublishCollectPage InspirationResultPage CameraPicker Photograph LifeHomePage LifeWayPage
    LifeArticleCommentPage EssayDetailPage TestPage TestPage2 NoRouterEmptyPage`,
  mall: `
    Home ArtCustomization ArtCustomizationList ArtworkList ArtWorkSearchModal ProductDetail
    ArtProductDetail OrderList OrderDetail CustomizationProduct ArtistDetail NoRouterEmptyPage`,
  screen: `
    ArtGalleryPage PaintingDetailsPage PopularLiteraturePage SelectedAlbumPage MyScreenPage
    AlbumDetailsPage ArtIntroductionPage DeviceManagePage ScreenDetailPage ScanQRCodePage
    QRCodeDetailPage BindScreenPage CustomPicPage SelectImagePage RemoteControllerPage
    ShufflingSettingPage TimingSwitchDevicePage SwitchSettingsPage CameraPicker Photograph
    NoRouterEmptyPage`,
  user: `
    ModuleIndexPage UserHomePage MyDesignListPage MyOptPayOrderPage MyRepairPage MyCollectionPage
    MyPlantListPage MyPlantPage PelmoDnaVotePage PelmoDnaVoteDetailPage NoRouterEmptyPage FamilyListPage
    WhyInvitationFamilyPage FamilyInvitationListPage FamilyInvitationSuccessPage
    FamilyAccountInstructionsPage KelIntegralPage KelIntegralDetail KelIntegralInstructionsPage
    HomeSystemMessage KelIntegralTaskPage MyFootPrintPage AgreementPage WebViewPage`,
};

type Module = { routes: RouteTable };
const bundles = import.meta.glob<Module>('../module/*/routes.ts', { eager: true });
const features = import.meta.glob<Module>('../module/*/*/**/routes.ts', { eager: true });

test.for(bundleNames)('the pages of the bundle %s have known names, each its own', (bundle) => {
  const names = known[bundle].trim().split(/\s+/);
  const own = Object.entries(features)
    .filter(([path]) => path.startsWith(`../module/${bundle}/`))
    .flatMap(([, { routes }]) => Object.keys(routes));
  const table = Object.keys(bundles[`../module/${bundle}/routes.ts`].routes);

  expect(table.filter((name) => !names.includes(name))).toEqual([]);
  expect(own.filter((name, place) => own.indexOf(name) !== place)).toEqual([]);
  expect(own.filter((name) => !table.includes(name))).toEqual([]);
});
