/*
 * Checks that Save is held back while a video's bytes are all sent but its upload isn't finished.
 * The real screen is rendered with the video already in the context, so pressing Save has to show
 * the progress message and leave the context as it was.
 */
import { MockedProvider } from "@apollo/client/testing/react";
import { NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { fireEvent, render, screen } from "@testing-library/react-native";
import { IntlProvider } from "react-intl";
import { WorkflowObjectType } from "@/graphql/documents";
import { StatusCode } from "@/providers/FileUpload";
import { AttachmentFilesContext, type DeviceAttachment } from "../../context";
import { AddEmailAttachments } from "./AddEmailAttachments";

// The form around the list is under test, so the list and its queries are left out.
jest.mock("./FileAttachments", () => ({ FileAttachments: () => null }));
jest.mock("@/components/NavigationHeader", () => ({
	useModalTitle: () => undefined,
}));

const Stack = createNativeStackNavigator();
const workflowObject = {
	id: "7",
	type: WorkflowObjectType.Invoice,
	defaultFileName: "invoice.pdf",
};

test("a file that is sent but not stored yet stays out of the e-mail", async () => {
	// `progress` 1 together with `InProgress` is the case that matters: judging by progress alone
	// would let the file through.
	const video: DeviceAttachment = {
		uuid: "video",
		name: "garden.mp4",
		type: "video/mp4",
		size: 11_000_000,
		sourcePath: "file:///garden.mp4",
		uploadUrl: "https://files.example/garden.mp4",
		progress: 1,
		status: StatusCode.InProgress,
		batchContext: { batchId: "one", batchCount: 1 },
		cancel: () => undefined,
	};
	const files = { deviceFiles: [video], attachmentNoteFiles: [], attachPdf: false };
	const setFiles = jest.fn();
	render(
		<IntlProvider locale="en">
			<MockedProvider>
				<AttachmentFilesContext value={{ files, setFiles }}>
					<NavigationContainer>
						<Stack.Navigator>
							<Stack.Screen
								name="AddEmailAttachments"
								component={AddEmailAttachments}
								initialParams={{ workflowObject }}
							/>
						</Stack.Navigator>
					</NavigationContainer>
				</AttachmentFilesContext>
			</MockedProvider>
		</IntlProvider>,
	);
	fireEvent.press(screen.getByLabelText("Save"));
	expect(await screen.findByText(/File upload in progress/)).toBeTruthy();
	// Checked after the message has appeared, since right after the press a slow save might not
	// have called it yet.
	expect(setFiles).not.toHaveBeenCalled();
});
