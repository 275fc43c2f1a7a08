// A browser tells at any time, and runs modules as they load: this one has to know of the first tap.
import './keyboard';
