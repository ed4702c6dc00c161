import { type MessageDescriptor, useIntl } from "react-intl";
import { useUserContext } from "@/providers/User";
import { Banner, type BannerProps } from "@/tessaline";
import {
	PlaidSetupState,
	type SetupProgress,
	StripeSetupState,
} from "../../hooks/useSetupProgressState";
import { messages } from "./messages";

type Look = [type: BannerProps["type"], message: MessageDescriptor, action?: MessageDescriptor];

const stripeLooks: Record<StripeSetupState, Look> = {
	not_started: ["warning", messages.startStripeSetup, messages.startSetup],
	in_progress: ["warning", messages.stripeSetupInProgress, messages.continueSetup],
	pending_verification: ["notice", messages.stripeSetupPending],
	additional_verification: [
		"warning",
		messages.additionalVerificationRequired,
		messages.continueSetup,
	],
	complete: ["success", messages.stripeSetupCompleted],
};
const plaidLooks: Record<PlaidSetupState, Look> = {
	not_started: ["warning", messages.startPlaidSetup, messages.startSetup],
	broken: ["warning", messages.plaidConnectionBroken, messages.fixConnection],
	complete: ["success", messages.plaidSetupCompleted],
};
/** The card processor's questions come before the bank. */
const beforeBank: StripeSetupState[] = [StripeSetupState.NOT_STARTED, StripeSetupState.IN_PROGRESS];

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
	if (isUnavailable)
		return (
			<ProgressBanner
				look={["error", isOwner ? messages.unavailableMessage : messages.ownerSellsMessage]}
			/>
		);
	if (stripe === StripeSetupState.COMPLETE && plaid === PlaidSetupState.COMPLETE) return null;
	return (
		<>
			<ProgressBanner look={stripeLooks[stripe]} onActionPress={onStartStripeSetup} />
			{beforeBank.includes(stripe) ? null : (
				<ProgressBanner look={plaidLooks[plaid]} onActionPress={onStartPlaidSetup} />
			)}
		</>
	);
}

interface ProgressBannerProps {
	look: Look;
	onActionPress?: () => void;
}

function ProgressBanner({ look: [type, message, action], onActionPress }: ProgressBannerProps) {
	const { formatMessage } = useIntl();
	return (
		<Banner
			type={type}
			text={formatMessage(message)}
			action={
				action && onActionPress
					? { label: formatMessage(action), onPress: onActionPress }
					: undefined
			}
		/>
	);
}
