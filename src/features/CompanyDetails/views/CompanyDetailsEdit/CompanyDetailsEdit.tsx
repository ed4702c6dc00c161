import { useRef, useState } from "react";
import { useIntl } from "react-intl";
import { View, type ViewInstance } from "react-native";
import type { AddressValue } from "@/components/Address";
import { Form, sendChanges } from "@/components/Form";
import { Banner, type FormHandle } from "@/tessaline";
import {
	type CompanyDetailsRecord,
	type CompanyValues,
	fieldGroups,
	getInitialValues,
} from "./companyForm";
import { messages } from "./messages";
import { CompanyDetails } from "./section/CompanyDetails";
import { LocationSection } from "./section/LocationSection";
import { useAccountEditCompanyDetails } from "./useAccountEditCompanyDetails";

interface CompanyDetailsEditProps {
	details: CompanyDetailsRecord;
	onSubmitSuccess: () => void;
}

export function CompanyDetailsEdit({ details, onSubmitSuccess }: CompanyDetailsEditProps) {
	const { formatMessage } = useIntl();
	const formRef = useRef<FormHandle<CompanyValues>>(null);
	const topOfFormRef = useRef<ViewInstance>(null);
	const initialValues = getInitialValues(details);
	const [typedAddress, setTypedAddress] = useState<AddressValue>();
	const companyAddress = typedAddress ?? initialValues;
	const { handleSubmit } = useAccountEditCompanyDetails();
	const [isRefused, setIsRefused] = useState(false);
	const lacksCity = Boolean(typedAddress?.street1) && !typedAddress?.city;
	/** The company's address is stored as one text only. */
	const isOneText = Boolean(details.address) && !details.street1 && !companyAddress.city;
	const problem =
		lacksCity && isRefused
			? messages.cityIsMissing
			: isOneText
				? messages.errorBannerMessage
				: undefined;

	return (
		<Form<CompanyValues>
			record="company"
			formRef={formRef}
			initialValues={initialValues}
			fieldGroups={fieldGroups}
			showStickySaveButton
			onBeforeSubmit={() => {
				const hasAddress = !lacksCity && !isOneText;
				setIsRefused(!hasAddress);
				if (!hasAddress) formRef.current?.scrollViewRef.current?.scrollToPosition(0, 0, true);
				return hasAddress;
			}}
			onSubmit={sendChanges(handleSubmit)}
			onSubmitSuccess={onSubmitSuccess}
			errorTitle={formatMessage(messages.serverValidationError)}
		>
			<View ref={topOfFormRef} collapsable={false}>
				{problem ? <Banner type="error">{formatMessage(problem)}</Banner> : null}
				<CompanyDetails />
				<LocationSection
					formRef={formRef}
					topOfFormRef={topOfFormRef}
					companyAddress={companyAddress}
					onCompanyAddressChange={setTypedAddress}
				/>
			</View>
		</Form>
	);
}
