import type { RefObject } from "react";
import { useIntl } from "react-intl";
import { View, type ViewInstance } from "react-native";
import { Address, type AddressValue } from "@/components/Address";
import { useFormScrollView } from "@/components/Form";
import { buildThemedStyles, Card, Content, type FormHandle, Typography } from "@/tessaline";
import type { CompanyValues } from "../companyForm";
import { messages } from "./messages";

/** Identifies this form in the place search. */
const PLACE_SEARCH_CHANNEL = 1;

interface LocationSectionProps {
	formRef: RefObject<FormHandle<CompanyValues> | null>;
	topOfFormRef: RefObject<ViewInstance | null>;
	companyAddress: AddressValue;
	onCompanyAddressChange: (address: AddressValue) => void;
}

export function LocationSection({
	formRef,
	topOfFormRef,
	companyAddress,
	onCompanyAddressChange,
}: LocationSectionProps) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const scrollRef = useFormScrollView(formRef);
	return (
		<View>
			<View style={styles.heading}>
				<Typography fontWeight="semiBold" color="heading" accessibilityRole="header">
					{formatMessage(messages.location)}
				</Typography>
			</View>
			<Card>
				<Content>
					<Address
						address={companyAddress}
						attributes={{ primaryLabel: formatMessage(messages.companyAddressLine1) }}
						onChange={onCompanyAddressChange}
						showIcon={false}
						channel={PLACE_SEARCH_CHANNEL}
						scrollRef={scrollRef}
						topOfFormRef={topOfFormRef}
					/>
				</Content>
			</Card>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	heading: { padding: tokens["space-base"], paddingTop: tokens["space-large"] },
}));
