export { ACCOUNT_WITH_SETUP_WIZARD_FRAGMENT, SETUP_WIZARD_STATE_QUERY } from "./query";
export type { AccountWithSetupWizardFragment } from "./query.generated";
export {
	LAST_SUBMITTED_ROUTE_MOBILE,
	SetupWizardProvider,
	useSetupWizardContext,
	useSetupWizardDispatch,
	useSetupWizardState,
} from "./SetupWizardProvider";
export type { LocalSetupWizardData, SetupWizardState } from "./setupWizardReducer";
