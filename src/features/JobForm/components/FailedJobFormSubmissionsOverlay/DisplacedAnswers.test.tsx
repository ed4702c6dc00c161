import { waitFor } from "@testing-library/react-native";
import { createFileUploadManager } from "@/providers/FileUpload/uploadManager";
import type { QueuedSubmission } from "@/providers/FormSubmissionQueue";
import { storage } from "@/utils/storage";
import { showScreen } from "../../../../../scripts/jest/showScreen";
import DisplacedAnswers from "./DisplacedAnswers";

const mockUploads = createFileUploadManager();
const mockCancelSubmission = jest.fn();
jest.mock("@/providers/FileUpload", () => ({
	...jest.requireActual("@/providers/FileUpload"),
	useFileUploadManagerRef: () => mockUploads,
}));
jest.mock("@/providers/FormSubmissionQueue/FormSubmissionQueueProvider", () => ({
	useFormSubmissionQueue: () => ({ cancelSubmission: mockCancelSubmission }),
}));

beforeAll(() => mockUploads.send({ type: "FILES_RESTORED", files: [] }));

test.each([
	["cleared", {}],
	["reset", null],
])(
	"the answers of a removed visit become a note, also if a signature was %s",
	async (jobId, signature) => {
		const submission = {
			id: `save for ${jobId}`,
			owner: { accountId: "1", userId: "2" },
			error: ["Visit not found"],
			request: {
				variables: {
					values: { "textinput:details": "Valve leaks", "signature:client": signature },
					labels: { "textinput:details": "Details" },
				},
				metadata: { visit: { id: "3", job: { id: jobId } } },
				optimisticResponse: { data: { submission: { form: { name: "Inspection" } } } },
			},
		} as unknown as QueuedSubmission;
		showScreen(() => <DisplacedAnswers submission={submission} />);
		await waitFor(() => expect(mockCancelSubmission).toHaveBeenCalledWith(submission.id));
		expect(storage.readObject(`localCache:1:2:${jobId}:kept:NoteDraft`)).toMatchObject({
			data: { message: expect.stringContaining("Details: “Valve leaks”"), attachmentsToAdd: [] },
		});
	},
);
