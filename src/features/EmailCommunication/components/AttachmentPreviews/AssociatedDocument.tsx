import { useMutation } from "@apollo/client/react";
import { View } from "react-native";
import { WORK_OBJECT_PREVIEW_PDF } from "@/graphql/documents";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { ActivityIndicator, buildThemedStyles, FormatFile, tokens } from "@/tessaline";
import { openExternalUrl } from "@/utils/openExternalUrl";
import type { WorkflowObject } from "../../views/SendByEmail/workflowObject";

interface AssociatedDocumentProps {
	workflowObject: WorkflowObject;
	onError: (error: unknown) => void;
}

/** The quote, invoice or form itself. The service creates its document at the first press. */
export function AssociatedDocument({ workflowObject, onError }: AssociatedDocumentProps) {
	const styles = useStyles();
	const { attachmentId, type, defaultFileName } = workflowObject;
	const [createPdf, { data }] = useMutation(WORK_OBJECT_PREVIEW_PDF);
	const createdDocument = data?.data?.pdfPreviewData;

	async function createDocument() {
		const result = await createPdf({ variables: { attachmentId, attachmentType: type } });
		return result.data?.data?.pdfPreviewData;
	}
	const [openDocument, isLoading] = useOneAtATime(async () => {
		try {
			const document = createdDocument ?? (await createDocument());
			if (!document) throw new Error("There is no document");
			await openExternalUrl({ url: document.url, onError });
		} catch (error) {
			onError(error);
		}
	});
	if (isLoading)
		return (
			<View style={styles.loading}>
				<ActivityIndicator />
			</View>
		);
	const file = createdDocument ?? {
		fileName: defaultFileName,
		contentType: "application/pdf",
		fileSize: 0,
		url: "",
		thumbnailUrl: "",
	};
	return (
		<FormatFile
			file={file}
			styleInGrid
			accessibilityLabel={file.fileName}
			onTap={() => void openDocument()}
		/>
	);
}

const useStyles = buildThemedStyles((theme) => ({
	/** The size of a tile. */
	loading: {
		width: tokens["space-extravagant"],
		height: tokens["space-extravagant"],
		alignItems: "center",
		justifyContent: "center",
		marginRight: theme["space-small"],
		marginBottom: theme["space-small"],
	},
}));
