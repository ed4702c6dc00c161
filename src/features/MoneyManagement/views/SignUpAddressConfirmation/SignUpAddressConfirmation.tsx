import { useRef } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { useConfirmBeforeBack } from "@/hooks/useConfirmBeforeBack";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { buildThemedStyles, type ContentOverlayHandle } from "@/tessaline";
import { useIsChecking } from "@/utils/unconfirmedRequests";
import { ErrorOverlay } from "../../components/ErrorStatus";
import { LoadingState } from "../../components/LoadingState";
import type { NewCard } from "../../hooks/useCreateCardHolderAndIssueCard";
import { useMakeHandle2FAErrors } from "../../hooks/useMakeHandle2FAErrors";
import type { AccountUpdate } from "../../hooks/useUpdateMoneyManagementAccount";
import { ChangeAddressForm, type ConfirmedDetails } from "./components/ChangeAddressForm";
import { messages } from "./messages";

interface SignUpAddressConfirmationProps {
	address?: {
		street: string | null;
		city: string | null;
		province: string | null;
		postalCode: string | null;
	};
	businessName?: string;
	onConfirmAddress: (account: AccountUpdate, card: NewCard) => Promise<void>;
}

/** The address and the names for the first card. The next screen opens automatically. */
export function SignUpAddressConfirmation({
	address,
	businessName,
	onConfirmAddress,
}: SignUpAddressConfirmationProps) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const errorOverlayRef = useRef<ContentOverlayHandle>(null);
	const handle2FAErrors = useMakeHandle2FAErrors();
	const [confirmAddress, isSubmitting] = useOneAtATime(async (details: ConfirmedDetails) => {
		const { money, firstName, lastName, nameOnCard } = details;
		const account = { businessNameOnCard: details.businessName };
		const card = {
			shippingAddress: money.shipping,
			legalFirstName: firstName,
			legalLastName: lastName,
			nameOnCard,
		};
		try {
			await onConfirmAddress(account, card);
		} catch (error) {
			if (!handle2FAErrors(error, () => void confirmAddress(details)))
				errorOverlayRef.current?.open();
		}
	});
	// Checking whether a card was issued takes up to half a minute, and continues if the user leaves.
	const isChecking = useIsChecking();
	useConfirmBeforeBack({ alwaysPreventBack: isSubmitting && !isChecking, shouldShowAlert: false });
	return (
		<View style={styles.screen}>
			<ChangeAddressForm
				initialValues={{
					businessName,
					money: {
						shipping: {
							street1: address?.street,
							city: address?.city,
							province: address?.province,
							postalCode: address?.postalCode,
						},
					},
				}}
				submitLoading={isSubmitting}
				onSubmit={(details) => void confirmAddress(details)}
			/>
			{isSubmitting ? <LoadingState /> : null}
			<ErrorOverlay
				ref={errorOverlayRef}
				title={formatMessage(messages.errorTitle)}
				message={formatMessage(messages.errorMessage)}
				onActionPress={() => errorOverlayRef.current?.close()}
			/>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	screen: { flex: 1, backgroundColor: tokens["color-surface"] },
}));
