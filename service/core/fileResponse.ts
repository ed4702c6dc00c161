/** Return this from a REST handler to send a file. */
export class FileResponse {
	constructor(
		readonly type: string,
		readonly bytes: Buffer,
	) {}
}

/** A page for a frame of the app. It tells the app that it has loaded, since a frame can't find that out. */
export class HtmlPage extends FileResponse {
	constructor(html: string) {
		const greeting = '<script>parent.postMessage({isHere:true},"*")</script>';
		super("text/html; charset=utf-8", Buffer.from(html + greeting));
	}
}
