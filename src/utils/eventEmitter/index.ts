export { createEventEmitter, type EventEmitter, useSubscribeToEmitterEvent } from "./eventEmitter";
