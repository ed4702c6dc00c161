import { MockedProvider } from "@apollo/client/testing/react";
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import { FormProvider, useForm } from "react-hook-form";
import { IntlProvider } from "react-intl";
import { BriskoCamProvider } from "@/components/BriskoCam";
import { files } from "@/platform/files";
import { outside } from "@/platform/outside";
import { buildFileUpload } from "@/providers/FileUpload";
import { uploadAssetToS3 } from "@/providers/FileUpload/sending/uploadAssetToS3";
import { AttachFiles } from "./AttachFiles";
import type { useTrackingEvents } from "./upload/useTrackingEvents";

jest.mock("@/providers/FileUpload/sending/uploadAssetToS3");

/** A form with one file, which begins to be uploaded. */
function Form({ track }: { track: ReturnType<typeof useTrackingEvents> }) {
	const file = buildFileUpload({ name: "gate", type: "image/jpeg", uri: "file:///gate" }, "1", 1);
	const form = useForm({ defaultValues: { attachmentsToAdd: [file], attachmentsToDelete: [] } });
	return (
		<MockedProvider>
			<IntlProvider locale="en">
				<FormProvider {...form}>
					<BriskoCamProvider>
						<AttachFiles
							isSingle
							texts={{}}
							track={track}
							getUploadParams={async () => ({ url: "http://storage", key: "gate" })}
						/>
					</BriskoCamProvider>
				</FormProvider>
			</IntlProvider>
		</MockedProvider>
	);
}

it.each([
	["as cancelled while it is being sent", 0.5, 1],
	["not as cancelled once all of it was sent", 1, 0],
])("tracks a stopped upload %s", async (_how, progress, canceledCount) => {
	jest.spyOn(files, "find").mockImplementation(async (uri) => ({ uri }));
	jest.mocked(uploadAssetToS3).mockImplementation((_file, { onStart, onProgress }) => {
		onStart(() => undefined);
		onProgress(9, progress, () => undefined);
	});
	const track = {
		recordFileUploadStartedEvent: jest.fn(),
		recordFileUploadCompletedEvent: jest.fn(),
		recordFileUploadFailedEvent: jest.fn(),
		recordFileUploadCanceledEvent: jest.fn(),
	};
	render(<Form track={track} />);
	await waitFor(() => expect(track.recordFileUploadStartedEvent).toHaveBeenCalled());
	fireEvent.press(screen.getByLabelText("Upload in progress"));
	await act(() => outside.send("alert answered", "Stop"));
	expect(screen.queryByLabelText("Upload in progress")).toBeNull();
	expect(track.recordFileUploadCanceledEvent).toHaveBeenCalledTimes(canceledCount);
});
