/*
 * Lists the account's job forms, then opens the chosen one in a small navigator of its own to fill
 * in, sign and read. The form, the visit and the upload mode reach the screens through
 * ChosenContext, as the screens take no route params. Saving turns the values and the uploaded
 * files into items, sends them and refetches the submission. Then the Read screen is pushed, which
 * shows that submission and the last items sent.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import { useApolloClient, useQuery } from "@apollo/client/react";
import {
	NavigationContainer,
	NavigationIndependentTree,
	StackActions,
	useNavigation,
} from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { createContext, useContext, useState } from "react";
import { useWatch } from "react-hook-form";
import { ScrollView, View } from "react-native";
import {
	CustomForm,
	type CustomFormFields,
	countAnsweredRequiredQuestions,
	createCustomFormPayloadTransformer,
	type FormSubmission,
	type FormValues,
	requiredQuestionKeys,
} from "@/components/CustomForm";
import { SignatureInput } from "@/components/CustomForm/SignatureInput/SignatureInput";
import { Form } from "@/components/Form";
import { ErrorBanner } from "@/components/LoadAndError";
import { standardHeader } from "@/components/NavigationHeader";
import { FormSection, VISIT_FORM_SUBMISSION } from "@/graphql/documents";
import { SIGNATURE_INPUT_ROUTE } from "@/navigation/routes";
import { useFileUploadFormBanner, useFileUploadManagerRef } from "@/providers/FileUpload";
import { LocalCacheKeys } from "@/providers/LocalCache";
import { Button, Content, FormSubmitErrorType, Switch, Text } from "@/tessaline";
import type {
	SampleFormSaveMutation,
	SampleFormSaveMutationVariables,
	SampleFormsQuery,
	SampleFormsQueryVariables,
} from "./CustomForms.generated";

const SAMPLE_FORMS: TypedDocumentNode<SampleFormsQuery, SampleFormsQueryVariables> = gql`
	query SampleForms {
		account {
			id
			jobFormsSettings {
				id
				forms {
					nodes {
						id
						name
						sections {
							nodes {
								...FormSection
							}
						}
					}
				}
			}
		}
		jobs(first: 1) {
			nodes {
				id
				visits(first: 1) {
					nodes {
						id
					}
				}
			}
		}
	}
	${FormSection}
`;

/**
 * Asks for userErrors because a refusal by the server arrives there as ordinary data, not as a
 * thrown error.
 */
const SAMPLE_FORM_SAVE: TypedDocumentNode<SampleFormSaveMutation, SampleFormSaveMutationVariables> =
	gql`
		mutation SampleFormSave(
			$visitId: EncodedId!
			$formId: EncodedId!
			$items: [FormSubmissionItemInput!]!
		) {
			visitFormSubmissionSave(visitId: $visitId, formId: $formId, items: $items) {
				submission {
					id
				}
				userErrors {
					message
					path
				}
			}
		}
	`;

interface Chosen {
	form: CustomFormFields & { id: string };
	visitId: string;
	/** Photos go through the app-wide queue; otherwise the form itself sends them. */
	isQueued: boolean;
}
/**
 * Undefined outside the provider. useChosen casts that away, so it may only be called below the
 * provider in CustomForms.
 */
const ChosenContext = createContext<Chosen | undefined>(undefined);
const Stack = createNativeStackNavigator<Record<string, undefined>>();

/** Job forms to fill in and to read, which have no screen yet. */
export default function CustomForms() {
	const { data, error } = useQuery(SAMPLE_FORMS);
	const [form, setForm] = useState<Chosen["form"]>();
	const [isQueued, setIsQueued] = useState(true);
	// The first visit of the first job serves as the sample. It is undefined while loading or when
	// that job has no visit, and then pressing a form keeps the list on screen.
	const visitId = data?.jobs.nodes[0]?.visits.nodes[0]?.id;
	if (error) return <ErrorBanner error={error} />;
	if (!form || !visitId)
		return (
			<Content>
				<Switch label="Queue of uploads" value={isQueued} onValueChange={setIsQueued} />
				{data?.account?.jobFormsSettings?.forms.nodes.map((one) => (
					<Button key={one.id} label={one.name} type="secondary" onPress={() => setForm(one)} />
				))}
			</Content>
		);
	// The independent tree allows a second NavigationContainer inside the app's own. The provider
	// sits around it, so every screen of the stack can read the choice.
	return (
		<ChosenContext value={{ form, visitId, isQueued }}>
			<NavigationIndependentTree>
				<NavigationContainer documentTitle={{ enabled: false }}>
					<Stack.Navigator screenOptions={{ ...standardHeader, title: form.name }}>
						<Stack.Screen name="Fill in" component={FillIn} />
						<Stack.Screen name="Read" component={Read} />
						<Stack.Screen name={SIGNATURE_INPUT_ROUTE} component={SignatureInput} />
					</Stack.Navigator>
				</NavigationContainer>
			</NavigationIndependentTree>
		</ChosenContext>
	);
}

const useChosen = () => useContext(ChosenContext) as Chosen;

function useSubmission() {
	const { form, visitId } = useChosen();
	// Both screens use this query. A cached submission shows at once, and a request still goes out
	// to bring it up to date.
	return useQuery(VISIT_FORM_SUBMISSION, {
		variables: { formId: form.id, visitId },
		fetchPolicy: "cache-and-network",
	});
}

const refusal = (message: string) => ({
	errorType: FormSubmitErrorType.UserError,
	userErrors: { "": message },
});

/**
 * Kept outside the components so that Read can show what FillIn sent. Changing it renders nothing
 * by itself; Read picks it up when it mounts after a save.
 */
let lastSent: unknown;

function FillIn() {
	const { form, visitId, isQueued } = useChosen();
	const client = useApolloClient();
	const navigation = useNavigation();
	const manager = useFileUploadManagerRef();
	const { data, error, refetch } = useSubmission();
	const submission: FormSubmission | undefined = data?.visitFormSubmission ?? undefined;
	// One id per visit and form: visit v1 and form f2 give v1.f2. The form's values carry it and
	// the uploads are looked up by it, so both must use the same string.
	const uploadOriginFormId = `${visitId}.${form.id}`;
	const uploads = useFileUploadFormBanner({ formId: uploadOriginFormId });

	// Leaves out uploadOriginFormId, which links uploads to this form and isn't an answer.
	async function save({ uploadOriginFormId: _, ...values }: FormValues) {
		// With 2 of 3 files sent this stops the save; without files, 0 of 0, it goes on.
		if (uploads.completedUploadCount < uploads.totalUploadCount)
			throw refusal("File upload in progress");
		// Read at the moment of saving and not during render, so the list of files is the current
		// one.
		const { managedFiles } = manager.getSnapshot().context;
		// The flag must be the same one that CustomForm gets below, or photos would be collected
		// in one way and read in the other.
		const { items } = createCustomFormPayloadTransformer({ fileUploadContextEnabled: isQueued })(
			{ values },
			managedFiles.map(({ fileUpload }) => fileUpload),
		);
		lastSent = items;
		const answer = await client.mutate({
			mutation: SAMPLE_FORM_SAVE,
			variables: { visitId, formId: form.id, items },
		});
		const [error] = answer.data?.visitFormSubmissionSave?.userErrors ?? [];
		if (error) throw refusal(error.message);
		// Awaited so that the fresh submission has arrived before the save counts as done and Read
		// opens.
		await refetch();
	}
	// Once there is data, a later fetch error doesn't replace the form, so typed answers stay on
	// screen.
	if (!data) return error ? <ErrorBanner error={error} /> : null;
	return (
		<Form<FormValues>
			initialValues={{ uploadOriginFormId }}
			onSubmit={save}
			onSubmitSuccess={() => {
				// Uploads are dropped only after a successful save; a refused one keeps them for
				// another try.
				uploads.removeAllUploads();
				navigation.dispatch(StackActions.push("Read"));
			}}
			localCacheKey={LocalCacheKeys.JOB_FORM_EDIT}
			localCacheId={[visitId, form.id]}
			showStickySaveButton
		>
			<Content>
				<Progress keys={requiredQuestionKeys(form, submission)} />
				<Text>{`Photos: ${uploads.completedUploadCount} of ${uploads.totalUploadCount} sent, ${uploads.failedUploadCount} failed`}</Text>
				<Button label="Fetch anew" size="small" type="secondary" onPress={() => void refetch()} />
			</Content>
			<CustomForm
				submission={submission}
				form={form}
				editMode="inline"
				showRequiredIndicators
				requiresPCIValidation
				fileUploadContextEnabled={isQueued}
			/>
		</Form>
	);
}

function Progress({ keys }: { keys: string[] }) {
	// Watches all values of the form, in a component of its own so that typing renders this line
	// again and not the whole of FillIn. With 3 of 5 keys answered it prints 3/5.
	const answered = countAnsweredRequiredQuestions(useWatch() as FormValues, keys).length;
	return <Text>{`${answered}/${keys.length} required fields complete`}</Text>;
}

function Read() {
	const { form } = useChosen();
	const { data } = useSubmission();
	return (
		<ScrollView>
			<CustomForm submission={data?.visitFormSubmission} form={form} />
			<View>
				<Content>
					<Text>{`Sent: ${JSON.stringify(lastSent, null, 1)}`}</Text>
				</Content>
			</View>
		</ScrollView>
	);
}
