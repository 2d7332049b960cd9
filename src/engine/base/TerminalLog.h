#pragma once

namespace engine {

// From now on the terminal shows only warnings and errors. Subscribers still get every line.
void KeepInfoOffTheTerminal();

}  // namespace engine
