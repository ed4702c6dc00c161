export {
	SetupWizardProvider,
	type SetupWizardState,
	useSetupWizardContext,
	useSetupWizardDispatch,
	useSetupWizardState,
} from "./SetupWizardProvider";
