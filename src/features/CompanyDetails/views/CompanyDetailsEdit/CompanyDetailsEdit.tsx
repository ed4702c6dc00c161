import { useRef, useState } from "react";
import { useIntl } from "react-intl";
import { View, type ViewInstance } from "react-native";
import type { AddressValue } from "@/components/Address";
import { Form, sendChanges } from "@/components/Form";
import { Banner, type FormHandle } from "@/tessaline";
import {
	type CompanyDetailsRecord,
	type CompanyValues,
	getInitialValues,
	together,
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
	/** The company's address is stored as one text only. */
	const needsAddress = Boolean(details.address) && !companyAddress.city;

	return (
		<Form<CompanyValues>
			record="company"
			formRef={formRef}
			initialValues={initialValues}
			together={together}
			showStickySaveButton
			onBeforeSubmit={() => {
				if (needsAddress) formRef.current?.scrollViewRef.current?.scrollToPosition(0, 0, true);
				return !needsAddress;
			}}
			onSubmit={sendChanges(handleSubmit)}
			onSubmitSuccess={onSubmitSuccess}
			errorTitle={formatMessage(messages.serverValidationError)}
		>
			<View ref={topOfFormRef} collapsable={false}>
				{needsAddress ? (
					<Banner type="error">{formatMessage(messages.errorBannerMessage)}</Banner>
				) : null}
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
