// A phone runs a module when something in it is first needed. These listen from the start on: whoever needs them later
// wants to know whether the keyboard is up, and whether motion is reduced.
import './accessibility';
import './keyboard';
