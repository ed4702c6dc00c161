import { type MessageDescriptor, useIntl } from "react-intl";
import { useUserContext } from "@/providers/User";
import { Banner, type BannerProps } from "@/tessaline";
import {
	PlaidSetupState,
	type SetupProgress,
	StripeSetupState,
} from "../../hooks/useSetupProgressState";
import { messages } from "./messages";

interface SetupNotice {
	type: BannerProps["type"];
	message: MessageDescriptor;
	/** The label of the button that opens the step. */
	actionLabel?: MessageDescriptor;
}

const stripeNotices: Record<StripeSetupState, SetupNotice> = {
	not_started: {
		type: "warning",
		message: messages.startStripeSetup,
		actionLabel: messages.startSetup,
	},
	in_progress: {
		type: "warning",
		message: messages.stripeSetupInProgress,
		actionLabel: messages.continueSetup,
	},
	pending_verification: { type: "notice", message: messages.stripeSetupPending },
	additional_verification: {
		type: "warning",
		message: messages.additionalVerificationRequired,
		actionLabel: messages.continueSetup,
	},
	complete: { type: "success", message: messages.stripeSetupCompleted },
};
const plaidNotices: Record<PlaidSetupState, SetupNotice> = {
	not_started: {
		type: "warning",
		message: messages.startPlaidSetup,
		actionLabel: messages.startSetup,
	},
	broken: {
		type: "warning",
		message: messages.plaidConnectionBroken,
		actionLabel: messages.fixConnection,
	},
	complete: { type: "success", message: messages.plaidSetupCompleted },
};

interface Props {
	state: SetupProgress;
	onStartStripeSetup: () => void;
	onStartPlaidSetup: () => void;
}

/** What is still missing before the business can take cards. */
export function SetupProgressBanner({ state, onStartStripeSetup, onStartPlaidSetup }: Props) {
	const { isLoaded, isUnavailable, stripe, plaid } = state;
	const isOwner = useUserContext().user.accountOwner;
	if (!isLoaded) return null;
	if (isUnavailable) {
		const message = isOwner ? messages.unavailableMessage : messages.ownerSellsMessage;
		return <SetupBanner notice={{ type: "error", message }} />;
	}
	if (stripe === StripeSetupState.COMPLETE && plaid === PlaidSetupState.COMPLETE) return null;
	// The bank account comes after the card processor's questions.
	const canSetUpPlaid =
		stripe !== StripeSetupState.NOT_STARTED && stripe !== StripeSetupState.IN_PROGRESS;
	return (
		<>
			<SetupBanner notice={stripeNotices[stripe]} onActionPress={onStartStripeSetup} />
			{canSetUpPlaid ? (
				<SetupBanner notice={plaidNotices[plaid]} onActionPress={onStartPlaidSetup} />
			) : null}
		</>
	);
}

interface SetupBannerProps {
	notice: SetupNotice;
	onActionPress?: () => void;
}

function SetupBanner({ notice, onActionPress }: SetupBannerProps) {
	const { formatMessage } = useIntl();
	const { type, message, actionLabel } = notice;
	const action =
		actionLabel && onActionPress
			? { label: formatMessage(actionLabel), onPress: onActionPress }
			: undefined;
	return <Banner type={type} text={formatMessage(message)} action={action} />;
}
