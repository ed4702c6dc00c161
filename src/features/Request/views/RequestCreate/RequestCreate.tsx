import { useRef, useState } from "react";
import { useIntl } from "react-intl";
import { StyleSheet, View } from "react-native";
import { ContentSection } from "@/components/ContentSection";
import { dependencyOf, Form, FormDependencies, getBannerErrors } from "@/components/Form";
import { useSaveAfterUploads } from "@/components/InputFile";
import { isRefusal } from "@/graphql/submit";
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
	const settingsQuery = useRequestSettings();
	const { data, loading, refetch } = settingsQuery;
	const isWaitingForSettings = useShouldKeepWaiting(loading && !data);
	const requestForm = data?.requestSettings?.forms.nodes[0];
	const createRequest = useRequestCreate();
	const [bannerErrors, setBannerErrors] = useState<FormBannerErrors>();
	const formRef = useRef<FormHandle<RequestCreateFormState>>(null);
	const photos = useSaveAfterUploads(formRef, (values) => getPhotos({ ...values }));

	async function save(values: RequestCreateFormState) {
		setBannerErrors(undefined);
		const input = buildRequestCreateInput(values, requestForm, accountTimeZoneName);
		// If the user continues without the form, no answers are sent, not even empty ones.
		return createRequest(data ? input : { ...input, customFormInput: undefined });
	}

	function showError(error: FormSubmitError) {
		const title = formatMessage(messages.serverValidationError);
		const isFormOutdated =
			isRefusal(error) &&
			Object.keys(error.userErrors).some((path) => path.includes("customFormInput"));
		if (!isFormOutdated) {
			setBannerErrors(getBannerErrors(error, title));
			return;
		}
		// Answers stay if the new template still asks for them.
		refetch().catch(() => undefined);
		setBannerErrors({ bannerError: { title, messages: [formatMessage(messages.staleFormError)] } });
	}

	const titlePlaceholder = formatMessage(messages.requestTitlePlaceholder);
	return (
		<FormDependencies value={[dependencyOf("requestForm", settingsQuery)]}>
			<Form<RequestCreateFormState, { id: string }>
				formRef={formRef}
				initialValues={initialRequest}
				initialLoading={isWaitingForSettings}
				bannerErrors={photos.bannerErrors ?? bannerErrors}
				saveButtonLabel={formatMessage(messages.saveButtonLabel)}
				showStickySaveButton
				onBeforeSubmit={photos.isReadyToSave}
				onSubmit={save}
				onSubmitSuccess={({ id: requestId }) =>
					navigateOnCurrentTab({ name: REQUEST_VIEW_ROUTE, params: { requestId } })
				}
				onSubmitError={showError}
			>
				<View style={styles.sections}>
					<ContentSection
						title={formatMessage(messages.clientDetailsSectionTitle)}
						includeTopSpacing={false}
					>
						<ClientAndProperty />
						<Card>
							<Content>
								<InputText
									name="title"
									placeholder={titlePlaceholder}
									accessibilityLabel={titlePlaceholder}
								/>
							</Content>
						</Card>
					</ContentSection>
					<RequestFormSection form={requestForm} />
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

/** A new caller may have no address yet. A client who has some is asked which one the request is about. */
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

const styles = StyleSheet.create({ sections: { gap: tokens["space-small"] } });
