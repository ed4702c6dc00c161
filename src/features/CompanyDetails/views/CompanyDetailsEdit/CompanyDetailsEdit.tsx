import { useRef, useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import type { AddressValue } from "@/components/Address";
import { Form } from "@/components/Form";
import { Banner, type FormHandle, FormSubmitErrorType } from "@/tessaline";
import {
	type CompanyDetailsRecord,
	type CompanyValues,
	getInitialValues,
	withChanges,
} from "./companyForm";
import { messages } from "./messages";
import { CompanyDetails } from "./section/CompanyDetails";
import { LocationSection } from "./section/LocationSection";
import { useAccountEditCompanyDetails } from "./useAccountEditCompanyDetails";

interface CompanyDetailsEditProps {
	details: CompanyDetailsRecord;
	/** Where `details` are an older copy: what the service has now. */
	fetchPresent?: () => Promise<CompanyDetailsRecord | null | undefined>;
	onSubmitSuccess: () => void;
}

export function CompanyDetailsEdit({
	details,
	fetchPresent,
	onSubmitSuccess,
}: CompanyDetailsEditProps) {
	const { formatMessage } = useIntl();
	const formRef = useRef<FormHandle<CompanyValues>>(null);
	const topOfFormRef = useRef<View>(null);
	const [initialValues] = useState(() => getInitialValues(details));
	const [companyAddress, setCompanyAddress] = useState<AddressValue>(initialValues);
	const { handleSubmit } = useAccountEditCompanyDetails();
	/** The company has an address, but only as one text. */
	const needsAddress = Boolean(details.address) && !companyAddress.city;

	return (
		<Form<CompanyValues>
			formRef={formRef}
			initialValues={initialValues}
			showStickySaveButton
			onBeforeSubmit={() => {
				if (needsAddress) formRef.current?.scrollViewRef.current?.scrollToPosition(0, 0, true);
				return !needsAddress;
			}}
			onSubmit={async (input) => {
				const present = await fetchPresent?.().catch((error) => {
					throw { errorType: FormSubmitErrorType.NetworkError, networkErrors: String(error) };
				});
				return handleSubmit({
					input: present ? withChanges(getInitialValues(present), initialValues, input) : input,
				});
			}}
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
					onCompanyAddressChange={setCompanyAddress}
				/>
			</View>
		</Form>
	);
}
