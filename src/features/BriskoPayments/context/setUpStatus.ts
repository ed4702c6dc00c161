import type { BriskoPaymentsSetUpQuery } from "./useBriskoPaymentsSetUpQuery.generated";

/** Undefined means not known yet. Null means that the service has no record, so the step isn't done. */
export interface SetUpStatus {
	bankAccountConnected?: boolean | null;
	dataConsentAccepted?: boolean | null;
	/** The card processor's terms. */
	acceptedTos?: boolean | null;
	nextRequiredAction?: string | null;
	hostedOnboardingCompleted?: boolean | null;
	phone: { raw?: string };
	/** Null if the user has no phone number for two-factor authentication. */
	contactInfo: { verifiedPhone?: string | null };
	/** The service hasn't responded yet. */
	loading?: boolean;
}

/** Stands for the service's record, which users who never started the set-up don't have. */
export const emptyProgress = {
	__typename: "BriskoPaymentsMobileSignUpProgress",
	bankAccountConnected: null,
	dataConsentAccepted: null,
	acceptedTos: null,
	nextRequiredAction: null,
	hostedOnboardingCompleted: null,
};

export const toSetUpStatus = (
	data: BriskoPaymentsSetUpQuery | undefined,
	loading = false,
): SetUpStatus => ({
	...(data && { ...emptyProgress, ...data.briskoPaymentsMobileSignUpProgress }),
	phone: { raw: data?.user?.phone?.raw },
	contactInfo: { verifiedPhone: data?.user && (data.user.contactInfo?.verifiedPhone ?? null) },
	loading: loading && !data,
});

export const briskoPaymentsSetupIsComplete = ({
	bankAccountConnected,
	acceptedTos,
	dataConsentAccepted,
}: Pick<SetUpStatus, "bankAccountConnected" | "acceptedTos" | "dataConsentAccepted">): boolean =>
	Boolean(bankAccountConnected && acceptedTos && dataConsentAccepted);

/** The fields that a completed step changes. */
const progressFields = [
	"bankAccountConnected",
	"acceptedTos",
	"hostedOnboardingCompleted",
	"nextRequiredAction",
] as const;

/** Whether a step of the set-up was completed in between. */
export const hasProgressed = (earlierStatus: SetUpStatus, newStatus: SetUpStatus): boolean =>
	progressFields.some((field) => earlierStatus[field] !== newStatus[field]);
