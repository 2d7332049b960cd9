#pragma once

#include <functional>
#include <memory>
#include <vector>

namespace app {

// One step of loading a scene.
class IProcess {
 public:
  virtual ~IProcess() = default;
  virtual void Do(std::function<void()> onComplete) = 0;
};

class IProgressable {
 public:
  virtual ~IProgressable() = default;
  virtual float Progress() const = 0;  // from 0 to 1
};

class ILoadingProcessor {
 public:
  virtual ~ILoadingProcessor() = default;
  virtual float Progress() const = 0;
  virtual ILoadingProcessor& AddProcess(std::unique_ptr<IProcess> process) = 0;
  virtual void DoProcess() = 0;  // runs all steps that are left, one after the other
};

class LoadingProcessor : public ILoadingProcessor {
 public:
  // The mean of all steps that report progress.
  float Progress() const override;
  ILoadingProcessor& AddProcess(std::unique_ptr<IProcess> process) override;
  void DoProcess() override;

 private:
  std::vector<std::unique_ptr<IProcess>> _processes;  // kept, since their progress still counts
  std::size_t _next = 0;
};

}  // namespace app
