import { useIntl } from "react-intl";
import { Loading } from "@/components/LoadAndError";
import { NavigationHeader } from "@/components/NavigationHeader";
import { replaceApostrophes } from "../../components/BusinessNameOnCard";
import { useBriskoPaymentsManagedAccountAddressQuery } from "../../hooks/useBriskoPaymentsManagedAccountAddressQuery";
import { messages } from "./messages";
import { SignUpAddressConfirmation } from "./SignUpAddressConfirmation";
import { useConfirmAddress } from "./useConfirmAddress";

export function SignUpAddressConfirmationLoader() {
	const { formatMessage } = useIntl();
	const { data, loading } = useBriskoPaymentsManagedAccountAddressQuery();
	const onConfirmAddress = useConfirmAddress();
	const { address, companyName } = data?.briskoPaymentsManagedAccount ?? {};
	return (
		<>
			<NavigationHeader title={formatMessage(messages.pageTitle)} withStickyOverviewHeader />
			{loading && !data ? (
				<Loading />
			) : (
				<SignUpAddressConfirmation
					address={address ?? undefined}
					businessName={replaceApostrophes(companyName ?? undefined)}
					onConfirmAddress={onConfirmAddress}
				/>
			)}
		</>
	);
}
