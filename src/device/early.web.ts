// A browser tells at any time, and runs modules as they load.
export {};
