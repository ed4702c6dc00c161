/** The options can't be fulfilled by any camera session. */
export class InvalidOptionsError extends Error {}

/** Only one session can run at a time, since its photos go to one caller. */
export class CameraBusyError extends Error {
	constructor() {
		super("The camera is already open");
	}
}
