import { useRef, useState } from "react";
import { useIntl } from "react-intl";
import { StyleSheet, View } from "react-native";
import { ContentSection } from "@/components/ContentSection";
import { dependencyOf, Form, FormDependencies, getBannerErrors } from "@/components/Form";
import { useSaveAfterUploads } from "@/components/InputFile";
import { useAccountTimeInfo } from "@/hooks/useAccountFormats";
import { useShouldKeepWaiting } from "@/hooks/useShouldKeepWaiting";
import { SelectClientAndProperty } from "@/modules/SelectClientAndProperty";
import { navigateOnCurrentTab, REQUEST_VIEW_ROUTE } from "@/navigation/routes";
import { getPhotos } from "@/providers/FormSubmissionQueue";
import {
	Card,
	Content,
	type FormBannerErrors,
	type FormHandle,
	type FormSubmitError,
	FormSubmitErrorType,
	InputText,
	tokens,
} from "@/tessaline";
import { Assessment } from "./Assessment";
import { buildRequestCreateInput } from "./createInput";
import { type RequestCreateFormState, useWatchRequest } from "./formState";
import { LineItems } from "./LineItems";
import { messages } from "./messages";
import { RequestFormSection } from "./RequestFormSection";
import { useRequestCreate } from "./useRequestCreate";
import { useRequestSettings } from "./useRequestSettings";

/** A new request, taken down while the client is on the phone. */
export function RequestCreate({ initialRequest }: { initialRequest: RequestCreateFormState }) {
	const { formatMessage } = useIntl();
	const { accountTimeZoneName } = useAccountTimeInfo();
	const settings = useRequestSettings();
	const { data, loading, refetch } = settings;
	const isWaiting = useShouldKeepWaiting(loading && !data);
	const form = data?.requestSettings?.forms.nodes[0];
	const createRequest = useRequestCreate();
	const [bannerErrors, setBannerErrors] = useState<FormBannerErrors>();
	const formRef = useRef<FormHandle<RequestCreateFormState>>(null);
	const photos = useSaveAfterUploads(formRef, (values) => getPhotos({ ...values }));

	function describe(failure: FormSubmitError): FormBannerErrors {
		const title = formatMessage(messages.serverValidationError);
		const isFormOutdated =
			failure.errorType === FormSubmitErrorType.UserError &&
			Object.keys(failure.userErrors).some((path) => path.includes("customFormInput"));
		if (!isFormOutdated) return getBannerErrors(failure, title);
		// Answers stay if the new template still asks for them.
		refetch().catch(() => undefined);
		return { bannerError: { title, messages: [formatMessage(messages.staleFormError)] } };
	}

	const placeholder = formatMessage(messages.requestTitlePlaceholder);
	return (
		<FormDependencies value={[dependencyOf("requestForm", settings)]}>
			<Form<RequestCreateFormState, { id: string }>
				formRef={formRef}
				initialValues={initialRequest}
				initialLoading={isWaiting}
				bannerErrors={photos.bannerErrors ?? bannerErrors}
				saveButtonLabel={formatMessage(messages.saveButtonLabel)}
				showStickySaveButton
				onBeforeSubmit={photos.isReadyToSave}
				onSubmit={(values) => {
					setBannerErrors(undefined);
					const input = buildRequestCreateInput(values, form, accountTimeZoneName);
					// If the user goes on without the form, no answers are sent, not even empty ones.
					return createRequest(data ? input : { ...input, customFormInput: undefined });
				}}
				onSubmitSuccess={({ id: requestId }) =>
					navigateOnCurrentTab({ name: REQUEST_VIEW_ROUTE, params: { requestId } })
				}
				onSubmitError={(failure: FormSubmitError) => setBannerErrors(describe(failure))}
			>
				<View style={styles.bands}>
					<ContentSection
						title={formatMessage(messages.clientDetailsSectionTitle)}
						includeTopSpacing={false}
					>
						<ClientAndProperty />
						<Card>
							<Content>
								<InputText
									name="title"
									placeholder={placeholder}
									accessibilityLabel={placeholder}
								/>
							</Content>
						</Card>
					</ContentSection>
					<RequestFormSection form={form} />
					<ContentSection
						title={formatMessage(messages.productServiceSectionTitle)}
						includeTopSpacing={false}
					>
						<LineItems />
					</ContentSection>
					<Assessment />
				</View>
			</Form>
		</FormDependencies>
	);
}

/** A new caller may have no address yet. A client who has some is asked which one it is about. */
function ClientAndProperty() {
	const [client] = useWatchRequest({ name: ["client"] });
	return (
		<SelectClientAndProperty
			clientRequired
			propertyRequired={Boolean(client?.clientProperties.nodes.length)}
			clientFormFieldName="client"
			propertyFormFieldName="property"
		/>
	);
}

const styles = StyleSheet.create({ bands: { gap: tokens["space-small"] } });
