/** Answers that are only stored on the phone, since the service doesn't return them. */
export interface LocalSetupWizardData {
	/** The owner's first goal. */
	topPriority?: string;
	[name: string]: unknown;
}

export interface SetupWizardState {
	isInitializing: boolean;
	/** Whether the owner has answered the questions after the sign-up. */
	setupWizardCompleted: boolean;
	/** Whether the user still has to be asked for the permission to show notifications. */
	shouldShowNotificationPrompt: boolean;
	localSetupWizardData: LocalSetupWizardData;
}

type Flags = Pick<SetupWizardState, "setupWizardCompleted" | "shouldShowNotificationPrompt">;

export type SetupWizardAction =
	| { type: "INITIALIZE_SETUP_WIZARD"; payload: Pick<Flags, "setupWizardCompleted"> }
	| { type: "LOGIN_SUCCESS"; payload: Flags }
	| { type: "SETUP_WIZARD_COMPLETE"; payload: Pick<Flags, "shouldShowNotificationPrompt"> }
	| { type: "UPDATE_LOCAL_SETUP_WIZARD_DATA"; payload: { data: LocalSetupWizardData } }
	| {
			type:
				| "SIGN_UP_SUCCESS"
				| "BENEFITS_FLOW_SEEN"
				| "NOTIFICATION_PROMPT_ANSWERED"
				| "CLEAR_SETUP_WIZARD";
	  };

export const initialState: SetupWizardState = {
	isInitializing: true,
	setupWizardCompleted: false,
	shouldShowNotificationPrompt: false,
	localSetupWizardData: {},
};

export function setupWizardReducer(
	state: SetupWizardState,
	action: SetupWizardAction,
): SetupWizardState {
	switch (action.type) {
		case "INITIALIZE_SETUP_WIZARD":
			return { ...state, ...action.payload, isInitializing: false };
		case "SIGN_UP_SUCCESS":
			return { ...state, setupWizardCompleted: false };
		case "LOGIN_SUCCESS":
			return { ...state, ...action.payload };
		case "SETUP_WIZARD_COMPLETE":
			return { ...state, ...action.payload, setupWizardCompleted: true };
		case "BENEFITS_FLOW_SEEN":
			// Nothing changes but the object, which tells the state's readers.
			return { ...state };
		case "NOTIFICATION_PROMPT_ANSWERED":
			return { ...state, shouldShowNotificationPrompt: false };
		case "CLEAR_SETUP_WIZARD":
			return { ...state, setupWizardCompleted: false, localSetupWizardData: {} };
		case "UPDATE_LOCAL_SETUP_WIZARD_DATA":
			return {
				...state,
				localSetupWizardData: { ...state.localSetupWizardData, ...action.payload.data },
			};
		default:
			throw new Error(`Unhandled action: ${JSON.stringify(action)}`);
	}
}
