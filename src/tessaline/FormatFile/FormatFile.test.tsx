import { act, fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import { FormatFile } from "./FormatFile";
import { type ParsedFile, StatusCode, type Thumbnail } from "./types";

const photo = { url: "a.jpg", fileName: "a.jpg", contentType: "image/jpeg" };
const video = (name: string) => ({ url: name, fileName: name, contentType: "video/mp4" });
const upload = (progress: number, status: StatusCode) => ({
	sourcePath: "a.jpg",
	name: "a.jpg",
	type: "image/jpeg",
	progress,
	status,
});

test("a video's tile loads nothing but its thumbnail, and not that of the file before", async () => {
	const answers: Record<string, (still: Thumbnail) => void> = {};
	const createThumbnail = ({ name = "" }: ParsedFile) =>
		new Promise<Thumbnail>((resolve) => {
			answers[name] = resolve;
		});
	const tile = (name: string) => (
		<FormatFile file={video(name)} createThumbnail={createThumbnail} />
	);
	render(tile("first.mp4"));
	expect(screen.getByTestId("test-image").props.source).toEqual({ uri: undefined });
	screen.rerender(tile("second.mp4"));
	await act(async () => answers["second.mp4"]?.({ thumbnail: "second.jpg", error: false }));
	await act(async () => answers["first.mp4"]?.({ thumbnail: "first.jpg", error: false }));
	expect(screen.getByTestId("test-image").props.source).toEqual({ uri: "second.jpg" });
});

test("a photo isn't loaded again for a new signature, unless the old one has expired", async () => {
	const tile = (signature: string, id = "1") => (
		<FormatFile file={{ ...photo, id, url: `https://files/a.jpg?signature=${signature}` }} />
	);
	const image = () => screen.getByTestId("test-image");
	const signature = () => image().props.source.uri.split("=")[1];
	render(tile("one"));
	fireEvent(image(), "loadStart");
	fireEvent(image(), "load");
	screen.rerender(tile("two"));
	expect(signature()).toBe("one");
	fireEvent(image(), "error");
	expect(signature()).toBe("two");
	screen.rerender(tile("three", "2"));
	expect(signature()).toBe("three");
	await act(async () => undefined);
});

test("during the upload a press calls the caller's handler; afterwards it offers to remove the file", async () => {
	const onTap = jest.fn();
	const onRemove = jest.fn();
	const tile = (file: ReturnType<typeof upload>) => (
		<FormatFile file={file} onTap={onTap} onRemove={onRemove} testID="tile" />
	);
	const sending = upload(0.95, StatusCode.InProgress);
	render(tile(sending));
	fireEvent.press(screen.getByTestId("tile"));
	expect(onTap).toHaveBeenCalledWith(sending);
	expect(screen.getByLabelText("Upload in progress")).toBeTruthy();

	screen.rerender(tile(upload(1, StatusCode.Completed)));
	await waitFor(() => expect(screen.queryByTestId("format-file-progress-bar")).toBeNull());
	fireEvent.press(screen.getByTestId("tile"));
	fireEvent.press(screen.getByText("Remove"));
	expect(onRemove).toHaveBeenCalledTimes(1);
	expect(screen.queryByText("Remove")).toBeNull();
	expect(onTap).toHaveBeenCalledTimes(1);
});

test("a video without a thumbnail can be removed once it is uploaded", async () => {
	const tile = (status: StatusCode) => (
		<FormatFile
			file={{ ...upload(1, status), type: "video/mp4" }}
			createThumbnail={() => Promise.reject(new Error("no frame"))}
			onRemove={() => undefined}
			testID="tile"
		/>
	);
	render(tile(StatusCode.InProgress));
	await screen.findByTestId("format-file-error-container");
	screen.rerender(tile(StatusCode.Completed));
	fireEvent.press(screen.getByTestId("tile"));
	expect(screen.getByText("Remove")).toBeTruthy();
});

test("without a remove action a press opens the file", async () => {
	const onTap = jest.fn();
	render(<FormatFile file={photo} onTap={onTap} testID="tile" />);
	fireEvent.press(screen.getByTestId("tile"));
	expect(onTap).toHaveBeenCalledWith(photo);
	await act(async () => undefined);
});
