import { type RefObject, useRef } from "react";
import { useIntl } from "react-intl";
import { BRISKO_PAYMENTS_PLAID_LAUNCH_ROUTE, open, type RouteName } from "@/navigation/routes";
import {
	Button,
	Content,
	ContentOverlay,
	type ContentOverlayHandle,
	Link,
	Text,
} from "@/tessaline";
import { recordEvent } from "@/utils/analytics";
import type { ManagedAccount } from "../../hooks/useBriskoPaymentsManagedAccountQuery";
import { eventClickedBriskoPaymentsPayoutAccountUpdate } from "../../setUpEvents";
import { PlaidLaunchContentOverlay } from "../PlaidLaunchContentOverlay";
import { messages } from "./messages";

interface Props {
	managedAccountData: ManagedAccount | null | undefined;
	contentOverlayRef: RefObject<ContentOverlayHandle | null>;
	returnToScreen: RouteName;
}

/** The bank that receives the payouts, and a button to connect another one. */
export function PayoutAccountOverlay({
	managedAccountData,
	contentOverlayRef,
	returnToScreen,
}: Props) {
	const { formatMessage } = useIntl();
	const plaidExplanationRef = useRef<ContentOverlayHandle>(null);
	const { bankName, bankLast4 } = managedAccountData ?? {};
	const hasBank = Boolean(bankName && bankLast4);
	const openBankStep = () => {
		recordEvent(eventClickedBriskoPaymentsPayoutAccountUpdate);
		contentOverlayRef.current?.close();
		open(BRISKO_PAYMENTS_PLAID_LAUNCH_ROUTE, {
			fromPayoutAccountManagement: true,
			fromPayoutAccountManagementReturnToScreen: returnToScreen,
		});
	};
	return (
		<>
			<ContentOverlay
				ref={contentOverlayRef}
				title={formatMessage(messages.title)}
				adjustToContentHeight
				showDismiss
			>
				<Content>
					{hasBank ? (
						<Content spacing="none" childSpacing="smaller">
							<Text>{formatMessage(messages.connectedBank)}</Text>
							<Text emphasis="strong">{bankName}</Text>
							<Text variation="textSecondary">
								{formatMessage(messages.accountEnding, { last4: bankLast4 })}
							</Text>
						</Content>
					) : null}
					<Text>
						{formatMessage(hasBank ? messages.replaceExplanation : messages.connectExplanation)}{" "}
						<Link onPress={() => plaidExplanationRef.current?.open()}>
							{formatMessage(messages.whyPlaid)}
						</Link>
					</Text>
					<Button
						label={formatMessage(hasBank ? messages.replaceButton : messages.connectButton)}
						onPress={openBankStep}
					/>
				</Content>
			</ContentOverlay>
			<PlaidLaunchContentOverlay contentOverlayRef={plaidExplanationRef} />
		</>
	);
}
