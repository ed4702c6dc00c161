import { useQuery } from "@apollo/client/react";
import { useState } from "react";
import { useIntl } from "react-intl";
import { ScrollView, View } from "react-native";
import { BottomBarLayout } from "@/components/BottomBarLayout";
import { RadioButtonGroup } from "@/components/CustomForm";
import { LoadAndError } from "@/components/LoadAndError";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { navigateBack } from "@/navigation/routes";
import { ActionItem, Button, buildThemedStyles, EmptyState, Text, useOnMount } from "@/tessaline";
import { useAccountTypeLabel } from "../../../../components/BankDetails";
import { useMakeHandle2FAErrors } from "../../../../hooks/useMakeHandle2FAErrors";
import { useMoveMoneyWizardNavigationOptions } from "../../useMoveMoneyWizardNavigationOptions";
import { type Destination, useMoveMoneyWizard } from "../../wizard";
import { PAYMENT_METHODS } from "./documents";
import { messages } from "./messages";
import { useFinancialConnectionsFlow } from "./useFinancialConnectionsFlow";

const ACCOUNT_STEP = 1;
const SPEED_STEP = 2;

interface MoveMoneyInitialStateProps {
	setLoading: (isLoading: boolean) => void;
}

/** Chooses the receiving bank account: a linked one or a new one. */
export function MoveMoneyInitialState({ setLoading }: MoveMoneyInitialStateProps) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const wizard = useMoveMoneyWizard();
	const getAccountTypeLabel = useAccountTypeLabel();
	const [selectedMethodId, setSelectedMethodId] = useState(
		wizard.formData.current.stripePaymentMethodId,
	);
	const { data, loading, error, refetch } = useQuery(PAYMENT_METHODS, {
		fetchPolicy: "cache-and-network",
	});
	const accounts = data?.moneyManagementPaymentMethods?.nodes ?? [];
	const hasNoAccounts = data !== undefined && !loading && accounts.length === 0;
	const linkButtonLabel = formatMessage(
		accounts.length ? messages.linkNewAccountButtonLabel : messages.linkAccountButtonLabel,
	);
	const selectedAccount = accounts.find(
		(account) => account.stripePaymentMethodId === selectedMethodId,
	);

	// Returning to this step starts a new transfer.
	useOnMount(() => wizard.resetFormData());
	useMoveMoneyWizardNavigationOptions();

	const continueWithAccount = ({
		stripePaymentMethodId,
		bankName,
		accountType,
		last4,
	}: Destination) => {
		wizard.setFormData({ stripePaymentMethodId, bankName, accountType, last4 });
		wizard.goToStep(SPEED_STEP);
	};
	const { startLinking, isLinking } = useLinkAccount(setLoading, continueWithAccount);

	return (
		<BottomBarLayout
			barElement={
				<Button
					label={formatMessage(messages.primaryButtonLabel)}
					onPress={() => selectedAccount && continueWithAccount(selectedAccount)}
					disabled={!selectedAccount}
					loading={isLinking}
				/>
			}
		>
			<LoadAndError loading={loading && !data} error={data ? undefined : error} onRetry={refetch} />
			<ScrollView>
				{accounts.length ? (
					<View style={styles.accounts}>
						<Text emphasis="strong">{formatMessage(messages.accountSelectionTitle)}</Text>
						<RadioButtonGroup
							enableDivider
							value={selectedMethodId}
							onChange={setSelectedMethodId}
							options={accounts.map((account) => ({
								value: account.stripePaymentMethodId,
								label: `${account.bankName} - ${getAccountTypeLabel(account.accountType)}`,
								assistiveText: `•• ${account.last4}`,
							}))}
						/>
					</View>
				) : null}
				{hasNoAccounts ? (
					<EmptyState
						icon="link"
						iconColor="greyBlue"
						title={formatMessage(messages.linkAccountMessageTitle)}
						description={formatMessage(messages.linkAccountMessageDescription)}
					/>
				) : null}
				{isLinking ? (
					<View style={styles.busy}>
						<Button type="secondary" loading label={linkButtonLabel} />
					</View>
				) : (
					<ActionItem
						icon="plus2"
						iconColor="interactive"
						actionIcon="arrowRight"
						title={linkButtonLabel}
						onPress={() => void startLinking()}
					/>
				)}
			</ScrollView>
		</BottomBarLayout>
	);
}

/** Links a new bank account and calls `onLink`, or shows the wizard's result if that fails. */
function useLinkAccount(
	setLoading: (isLoading: boolean) => void,
	onLink: (account: Destination) => void,
) {
	const { formatMessage } = useIntl();
	const wizard = useMoveMoneyWizard();
	const handle2FAErrors = useMakeHandle2FAErrors();
	const linkBankAccount = useFinancialConnectionsFlow();
	const [startLinking, isLinking] = useOneAtATime(async () => {
		setLoading(true);
		try {
			const linkedAccount = await linkBankAccount();
			setLoading(false);
			if (linkedAccount === "canceled") {
				// While it is loading, the wizard can't be left. That ends with the next render.
				setTimeout(navigateBack);
				return;
			}
			if (linkedAccount) return onLink(linkedAccount);
		} catch (failure) {
			setLoading(false);
			if (handle2FAErrors(failure, () => void startLinking())) return;
		}
		wizard.setFormError({
			title: formatMessage(messages.errorTitle),
			message: formatMessage(messages.errorMessage),
			step: ACCOUNT_STEP,
		});
		const resultStep = wizard.stepCount + 1;
		wizard.goToStep(resultStep);
	});
	return { startLinking, isLinking };
}

const useStyles = buildThemedStyles((tokens) => ({
	accounts: { paddingHorizontal: tokens["space-base"] },
	busy: { padding: tokens["space-base"] },
}));
