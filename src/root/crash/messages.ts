export const messages = {
	crashed: { id: "root.crash.crashed", defaultMessage: "Brisko had to stop" },
	restart: { id: "root.crash.restart", defaultMessage: "Restart" },
};
