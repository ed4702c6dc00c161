/** The caller asked for something that no camera session can be. */
export class InvalidOptionsError extends Error {}

/** One session at a time: its photos have one receiver. */
export class CameraBusyError extends Error {
	constructor() {
		super("The camera is already open");
	}
}
