import { useEffect, useState } from "react";
import { Button } from "../Button";
import { GalleryPage, Sample } from "../galleryParts";
import { Text } from "../Text";
import { ThumbnailList } from "../ThumbnailList";
import { FormatFile } from "./FormatFile";
import { FormatFileThumbnail } from "./FormatFileThumbnail";
import { type CreateThumbnail, StatusCode, type StoredFile, type UploadedFile } from "./types";

const picture =
	"data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAADwAAAAoCAMAAACVZWnNAAAALVBMVEW/2erE3OvQ4+7U06zowDrytwXgyGekxrlOj1uvzcaTu6fC2dqEspZ8rI1lnXSgM60QAAABJ0lEQVRIx+2R25rCIAyEk6EVLN2+/+NugSSALdVP92IvnGo4ZP4kVaKPxCVyd6T+yBq4S7Yl9gL2VJhtZVvKNhFZGbAs6zWrwRJilMgWe7XZum8BOsMuRBenXni8cNM8uTGMQYkcbnPSrZoIskcDogslA7i5yJmTsgHFlFaxCgTWDzAJPOWq6Y7M3a6oZbQ1eFZBpyLw2fNYJG2azkjKndUMGS9/Za98amXvbN4CF8RWLaFgOUB+bWm1i46sHcykN/l/RrVR3evE6MSHm5ogfKC/hdmHO78JLyHp/gYc16B6AXdLA8ef0Ooa98lssA8HuSEphgLHJZxpiyfDrmELLbyGobrho9+65A5v4VKKu+N09AQV3J/a6Dm7v/ugw0vwSF/4C/9j+BdRiij9KOzK6QAAAABJRU5ErkJggg==";

const photo = { url: picture, fileName: "front-yard.png", contentType: "image/png" };
const video = { url: "clip.mp4", fileName: "clip.mp4", contentType: "video/mp4" };
const plan = { url: "p", fileName: "Plan.PDF", contentType: "application/pdf" };
const storedFiles: StoredFile[] = [
	photo,
	video,
	plan,
	{ url: "w", fileName: "Presupuesto Villanueva.docx" },
	{ url: "x", fileName: "hours.xlsx" },
	{ url: "t", fileName: "notes.txt", contentType: "text/plain" },
	{ url: "missing.png", fileName: "lost.png", contentType: "image/png" },
];

const createUpload = (progress: number, status: StatusCode, type = "image/png"): UploadedFile => ({
	sourcePath: picture,
	name: "Plan.pdf",
	progress,
	status,
	type,
});
const runningUpload = createUpload(0.5, StatusCode.InProgress);
const runningDocumentUpload = createUpload(0.5, StatusCode.InProgress, "application/pdf");
const failedDocumentUpload = createUpload(0.4, StatusCode.Failed, "application/pdf");
const uploads: UploadedFile[] = [
	createUpload(0, StatusCode.Pending),
	runningUpload,
	createUpload(0.95, StatusCode.InProgress),
	createUpload(0.4, StatusCode.Failed),
	runningDocumentUpload,
	failedDocumentUpload,
	createUpload(1, StatusCode.Completed),
];

const createVideoThumbnail: CreateThumbnail = async ({ type }) => ({
	thumbnail: type.includes("video") ? picture : undefined,
	error: false,
});

/** Simulates an upload, from 0 to the end. */
function SimulatedUpload() {
	const [progress, setProgress] = useState(0);
	useEffect(() => {
		const timer = setInterval(() => setProgress((now) => Math.min(1, now + 0.2)), 600);
		return () => clearInterval(timer);
	}, []);
	const status = progress === 1 ? StatusCode.Completed : StatusCode.InProgress;
	return (
		<FormatFile file={createUpload(progress, status)} styleInGrid onRemove={() => undefined} />
	);
}

function Page() {
	const [lastPressed, setLastPressed] = useState("nothing");
	const [uploadNumber, setUploadNumber] = useState(0);
	return (
		<GalleryPage>
			<Sample title={`Finished; pressed: ${lastPressed}`} row>
				{storedFiles.map((file) => (
					<FormatFile
						key={file.fileName}
						file={file}
						styleInGrid
						accessibilityLabel={file.fileName ?? undefined}
						createThumbnail={createVideoThumbnail}
						bottomSheetOptionsSuffix="file"
						onRemove={() => setLastPressed(`remove ${file.fileName}`)}
						onPreviewPress={({ name }) => setLastPressed(`preview ${name}`)}
					/>
				))}
			</Sample>
			<Sample title="Uploading at 0, 50 and 95 %, failed, the same as documents, done" row>
				{uploads.map((file, index) => (
					<FormatFile key={index} file={file} styleInGrid onTap={() => setLastPressed("upload")} />
				))}
			</Sample>
			<Sample title="From start to end" row>
				<SimulatedUpload key={uploadNumber} />
				<Button
					label="Again"
					type="tertiary"
					size="small"
					fullWidth={false}
					onPress={() => setUploadNumber(uploadNumber + 1)}
				/>
			</Sample>
			<Sample title="Full width">
				{[photo, plan, runningUpload, runningDocumentUpload, failedDocumentUpload].map(
					(file, index) => (
						<FormatFile key={index} file={file} />
					),
				)}
			</Sample>
			<Sample title="FormatFileThumbnail" row>
				<FormatFileThumbnail file={photo} size={{ width: 120, height: 80 }} />
				<FormatFileThumbnail
					file={video}
					size={{ width: 80, height: 80 }}
					createThumbnail={async () => Promise.reject()}
				/>
			</Sample>
			<Sample title="ThumbnailList">
				<ThumbnailList
					files={Array.from({ length: 14 }, () => photo)}
					handleOpenFile={({ index, imageList }) =>
						setLastPressed(`${index + 1} of ${imageList.length}`)
					}
				/>
				<Text level="textSupporting">Four more are cut off.</Text>
			</Sample>
		</GalleryPage>
	);
}

export default { title: "FormatFile", Page };
